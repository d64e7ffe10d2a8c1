export const referral = {
  promotion_header_title: { en: 'Invite a friend', he: 'הזמנת חברים', es: 'Invita a un amigo' },
  refferal_content_title: { en: 'A gift for both of you', he: 'מתנה לשניכם', es: 'Un regalo para los dos' },
  refferal_how_it_works_link: { en: 'How does it work?', he: 'איך זה עובד?', es: '¿Cómo funciona?' },
  refferal_webview_title: { en: 'Invite a friend', he: 'הזמנת חברים', es: 'Invita a un amigo' },
  refferal_code_copied: { en: 'Copied', he: 'הועתק', es: 'Copiado' },
  refferal_invite_friends: { en: 'Send an invitation', he: 'שליחת הזמנה', es: 'Enviar invitación' },
  refferal_email_subject: { en: 'Come and drive with me', he: 'בואו לנסוע איתי', es: 'Ven a conducir conmigo' },
};
