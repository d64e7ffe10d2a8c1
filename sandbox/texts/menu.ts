import { words } from './words';

export const menu = {
  welcome_text: {
    en: 'Hello, where are you going?',
    he: 'שלום, לאן נוסעים?',
    es: 'Hola, ¿adónde vamos?',
  },
  menu_registation: words.signUp,
  menu_login: words.signIn,
  driver_sign_up: { en: 'I was invited to drive', he: 'הוזמנתי לנהוג', es: 'Me han invitado a conducir' },
  menu_edit_my_info: { en: 'My account', he: 'החשבון שלי', es: 'Mi cuenta' },
  menu_my_rides: { en: 'My rides', he: 'הנסיעות שלי', es: 'Mis viajes' },
  menu_referral_screen: { en: 'Invite a friend', he: 'הזמנת חברים', es: 'Invita a un amigo' },
  menu_upgrade_plan: { en: 'Change my plan', he: 'החלפת מסלול', es: 'Cambiar de tarifa' },
  menu_packages: { en: 'Packages', he: 'חבילות', es: 'Paquetes' },
  menu_info: { en: 'About us', he: 'אודות', es: 'Quiénes somos' },
  menu_settings: { en: 'Settings', he: 'הגדרות', es: 'Ajustes' },
  menu_payment_settings: { en: 'Payment cards', he: 'כרטיסי אשראי', es: 'Tarjetas' },
  menu_contact_us: { en: 'Contact us', he: 'יצירת קשר', es: 'Contacto' },
  menu_faq: { en: 'Questions', he: 'שאלות נפוצות', es: 'Preguntas' },
  menu_legal: { en: 'Legal', he: 'מידע משפטי', es: 'Información legal' },
  menu_version: { en: 'Version', he: 'גרסה', es: 'Versión' },
  member_private: { en: 'Private', he: 'פרטי', es: 'Personal' },
  member_business: { en: 'Business', he: 'עסקי', es: 'Empresa' },
};
