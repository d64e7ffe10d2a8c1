export const es = {
  error_customMessage_error: '',
  error_customMessage_0: '',
};
