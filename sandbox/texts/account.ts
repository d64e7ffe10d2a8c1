import { words } from './words';

export const account = {
  edit_info_logout: { en: 'Log out', he: 'יציאה', es: 'Cerrar sesión' },
  invoices_button: { en: 'Invoices', he: 'חשבוניות', es: 'Facturas' },
  edit_info_reset_password: { en: 'Change password', he: 'החלפת סיסמה', es: 'Cambiar contraseña' },
  edit_info_udl_button: { en: 'My driving licence', he: 'רישיון הנהיגה שלי', es: 'Mi carné de conducir' },
  edit_info_delete_account_button: { en: 'Delete my account', he: 'מחיקת החשבון', es: 'Eliminar mi cuenta' },
  legal_title: { en: 'Legal', he: 'מידע משפטי', es: 'Información legal' },
  delete_account_title: { en: 'Delete this account?', he: 'למחוק את החשבון?', es: '¿Eliminar esta cuenta?' },
  delete_account_description1: {
    en: 'Your credit, your bookings and your rides will be gone for good. Type',
    he: 'הקרדיט, ההזמנות והנסיעות שלך יימחקו לתמיד. יש להקליד',
    es: 'Perderás tu saldo, tus reservas y tus viajes. Escribe',
  },
  delete_account_description2: { en: 'DELETE', he: 'DELETE', es: 'DELETE' },
  delete_account_description3: { en: 'to go on.', he: 'כדי להמשיך.', es: 'para continuar.' },
  delete_account_incorrect_text: {
    en: 'Please type the word as it stands above.',
    he: 'יש להקליד את המילה בדיוק כמו למעלה.',
    es: 'Escribe la palabra tal como aparece arriba.',
  },
  delete_account_button_text: { en: 'Delete for good', he: 'מחיקה לתמיד', es: 'Eliminar para siempre' },
  delete_account_cancel_button_text: { en: 'Keep my account', he: 'להשאיר את החשבון', es: 'Conservar mi cuenta' },
  reset_password_header_title: { en: 'New password', he: 'סיסמה חדשה', es: 'Contraseña nueva' },
  reset_password_description: {
    en: 'Choose a new password for',
    he: 'בחירת סיסמה חדשה עבור',
    es: 'Elige una contraseña nueva para',
  },
  reset_password_old_password_hint: { en: 'Old password', he: 'הסיסמה הישנה', es: 'Contraseña actual' },
  reset_password_password_hint: { en: 'New password', he: 'הסיסמה החדשה', es: 'Contraseña nueva' },
  reset_password_reenter_password_hint: {
    en: 'New password again',
    he: 'שוב הסיסמה החדשה',
    es: 'Repite la contraseña nueva',
  },
  reset_password_rule: {
    en: 'Eight letters, digits or signs, without blanks.',
    he: 'שמונה אותיות באנגלית, ספרות או סימנים, בלי רווחים.',
    es: 'Ocho letras, cifras o signos, sin espacios.',
  },
  reset_password_not_same: {
    en: 'This isn’t the same password.',
    he: 'זו לא אותה סיסמה.',
    es: 'No es la misma contraseña.',
  },
  reset_password_submit: { en: 'Change it', he: 'החלפה', es: 'Cambiarla' },
  reset_password_success_popup_title: { en: 'Password changed', he: 'הסיסמה הוחלפה', es: 'Contraseña cambiada' },
  reset_password_success_popup_content: {
    en: 'Please log in with the new one.',
    he: 'יש להיכנס עם הסיסמה החדשה.',
    es: 'Entra con la nueva.',
  },
  reset_password_success_popup_action: { en: 'OK', he: 'אישור', es: 'Vale' },
  reset_password_error_popup_title: { en: 'That didn’t work', he: 'זה לא הצליח', es: 'No ha funcionado' },
  reset_password_error_popup_content: {
    en: 'Is the old password right?',
    he: 'הסיסמה הישנה נכונה?',
    es: '¿Es correcta la contraseña actual?',
  },
  reset_password_lost_popup_content: {
    en: 'The connection was lost. If the old password no longer works, the new one already counts.',
    he: 'החיבור נקטע. אם הסיסמה הישנה כבר לא עובדת, החדשה כבר בתוקף.',
    es: 'Se ha perdido la conexión. Si la contraseña anterior ya no funciona, la nueva ya vale.',
  },
  reset_password_error_popup_action: words.tryAgain,
};
