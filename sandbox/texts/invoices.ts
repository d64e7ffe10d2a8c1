export const invoices = {
  invoices_screen_title: { en: 'Invoices', he: 'חשבוניות', es: 'Facturas' },
  empty_invoice_list: {
    en: 'There are no invoices for this period.',
    he: 'אין חשבוניות לתקופה הזאת.',
    es: 'No hay facturas de este periodo.',
  },
  date_filter_title: { en: 'Choose a period', he: 'בחירת תקופה', es: 'Elige un periodo' },
  date_filter_from: { en: 'From', he: 'מתאריך', es: 'Desde' },
  date_filter_to: { en: 'Until', he: 'עד תאריך', es: 'Hasta' },
  date_filter_search: { en: 'Show', he: 'הצגה', es: 'Mostrar' },
  date_filter_clear: { en: 'The last year', he: 'השנה האחרונה', es: 'El último año' },
  error_customMessage_4112: {
    en: 'We can’t find this invoice.',
    he: 'לא מצאנו את החשבונית.',
    es: 'No encontramos esta factura.',
  },
};
