export const phoneNumber = {
  add_phone_number_account_link: { en: 'Add phone number', he: 'הוספת מספר טלפון', es: 'Añadir teléfono' },
  add_user_phone_title: { en: 'Add your phone', he: 'הוספת מספר טלפון', es: 'Añade tu teléfono' },
  user_phone_otp_title: { en: 'Enter the code', he: 'הזנת הקוד', es: 'Introduce el código' },
  verify_phone_popup_title: { en: 'Sign in faster', he: 'כניסה מהירה יותר', es: 'Entra más rápido' },
  verify_phone_popup_description: {
    en: 'Add your phone number and never type a password again.',
    he: 'עם מספר טלפון כבר לא צריך להקליד סיסמה.',
    es: 'Añade tu teléfono y olvídate de las contraseñas.',
  },
  verify_phone_popup_approve: { en: 'Add number', he: 'הוספת מספר', es: 'Añadir número' },
  verify_phone_popup_decline: { en: 'Not now', he: 'לא עכשיו', es: 'Ahora no' },
  success_verify_phone_popup_title: { en: 'All set!', he: 'הכול מוכן!', es: '¡Todo listo!' },
  success_verify_phone_popup_description1: {
    en: 'From now on you sign in with',
    he: 'מעכשיו נכנסים עם',
    es: 'A partir de ahora entras con',
  },
  success_verify_phone_popup_description2: {
    en: 'your phone number',
    he: 'מספר הטלפון שלך',
    es: 'tu número de teléfono',
  },
  success_verify_phone_popup_description3: {
    en: 'and a code we send you.',
    he: 'וקוד שנשלח אליך.',
    es: 'y un código que te enviamos.',
  },
  success_verify_phone_popup_approve: { en: 'Great', he: 'מעולה', es: 'Genial' },
  faild_verify_phone_popup_title: { en: 'That didn’t work', he: 'זה לא הצליח', es: 'No ha funcionado' },
  faild_verify_phone_popup_text: {
    en: 'We couldn’t add this number. You can try again from your account.',
    he: 'לא הצלחנו להוסיף את המספר. אפשר לנסות שוב דרך החשבון.',
    es: 'No hemos podido añadir el número. Puedes volver a intentarlo desde tu cuenta.',
  },
  faild_verify_phone_popup_approve: { en: 'Got it', he: 'הבנתי', es: 'Entendido' },
};
