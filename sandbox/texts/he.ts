export const he = {
  error_customMessage_error: '',
  error_customMessage_0: '',
};
