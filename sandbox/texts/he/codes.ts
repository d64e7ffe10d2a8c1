export const codes = {
  scan_bike_qr_header_title_v2: 'סרקו את הקוד שעל הכלי',
  scan_bike_qr_turn_on_flash_v2: 'פנס',
  scan_bike_qr_insert_code_v2: 'הקלדת הקוד',
  scan_bike_qr_insert_code_v2_explenation: 'הקלידו את המספר שמתחת לקוד.',
  insert_code_find_vehicle: 'לחיפוש הכלי',
  not_available_popup_title: 'מישהו הקדים אתכם',
  not_available_popup_description: 'הכלי הזה תפוס. בחרו אחר.',
  not_available_popup_approve: 'הבנתי',
  title_qr_code_popup: 'הקוד הזה לא מוכר לנו',
  description_qr_code_popup: 'סרקו קוד של אחד הכלים שלנו, או הקלידו את המספר שמתחתיו.',
  approve_qr_code_popup: 'לנסות שוב',
};
