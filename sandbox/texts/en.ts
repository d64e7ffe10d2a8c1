export const en = {
  error_customMessage_error: '',
  error_customMessage_0: '',
};
