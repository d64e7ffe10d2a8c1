export const midTerm = {
  mid_term_location_title: {
    en: 'A car for days and weeks',
    he: 'רכב לימים ולשבועות',
    es: 'Un coche por días y semanas',
  },
  mid_term_location_description: {
    en: 'Pick it up at one of our places and bring it back there. The longer, the cheaper.',
    he: 'אוספים באחד המקומות שלנו ומחזירים לשם. ככל שההשכרה ארוכה יותר, היא זולה יותר.',
    es: 'Recógelo en uno de nuestros puntos y devuélvelo allí. Cuanto más tiempo, más barato.',
  },
  mid_term_pickup_and_return: { en: 'Pick-up and return', he: 'איסוף והחזרה', es: 'Recogida y devolución' },
  mid_term_location_placeholder: { en: 'Choose a place', he: 'בחירת מקום', es: 'Elige un lugar' },
  mid_term_continue: { en: 'Continue', he: 'המשך', es: 'Continuar' },
  mid_term_dates_title: { en: 'From when until when?', he: 'ממתי ועד מתי?', es: '¿Desde cuándo y hasta cuándo?' },
  mid_term_dates_start: { en: 'Pick-up', he: 'איסוף', es: 'Recogida' },
  mid_term_dates_end: { en: 'Return', he: 'החזרה', es: 'Devolución' },
  mid_term_search: { en: 'Search', he: 'חיפוש', es: 'Buscar' },
  mid_term_cars_result_matches: { en: 'cars are free', he: 'רכבים פנויים', es: 'coches libres' },
  mid_term_cars_result_not_found: {
    en: 'No car is free in this time. Try other days.',
    he: 'אין רכב פנוי בזמן הזה. אפשר לנסות ימים אחרים.',
    es: 'Ningún coche libre en esas fechas. Prueba otros días.',
  },
  mid_term_car_card_price_for: { en: 'Price for', he: 'מחיר ל־', es: 'Precio por' },
  mid_term_car_card_price_for_days: { en: 'days', he: 'ימים', es: 'días' },
  mid_term_car_slider_full_pricing_btn: { en: 'All prices', he: 'לכל המחירים', es: 'Todos los precios' },
  mid_term_rent: { en: 'Car rental', he: 'השכרת רכב', es: 'Alquiler de coches' },
};
