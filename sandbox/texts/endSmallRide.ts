import { words } from './words';

export const endSmallRide = {
  end_trip_v2_title: words.endYourRide,
  end_trip_v2_subtitle_moped: {
    en: 'Park the moped where it bothers nobody.',
    he: 'מחנים את הקטנוע במקום שלא מפריע לאיש.',
    es: 'Aparca la moto donde no moleste a nadie.',
  },
  end_trip_v2_subtitle_under_photo_moped: {
    en: 'Switch it off, put the helmet back and close the tail box.',
    he: 'מכבים אותו, מחזירים את הקסדה וסוגרים את הארגז.',
    es: 'Apágala, devuelve el casco y cierra el baúl.',
  },
  end_trip_v2_subtitle_scooter: {
    en: 'Park it upright where it bothers nobody.',
    he: 'מעמידים במקום שלא מפריע לאיש.',
    es: 'Aparca en vertical donde no moleste a nadie.',
  },
  end_trip_v2_subtitle_under_photo_scooter: {
    en: 'Leave room for walkers, then take a photo.',
    he: 'משאירים מקום להולכי רגל, ואז מצלמים.',
    es: 'Deja sitio a los peatones y haz una foto.',
  },
  end_trip_v2_subtitle_mobike: {
    en: 'Park the bicycle at a stand or at the side.',
    he: 'מחנים את האופניים במתקן או בצד.',
    es: 'Deja la bicicleta en un soporte o a un lado.',
  },
  end_trip_v2_subtitle_above_photo_mobike: {
    en: 'Close its lock, then take a photo.',
    he: 'סוגרים את המנעול, ואז מצלמים.',
    es: 'Cierra el candado y haz una foto.',
  },
  above_end_trip_slider_text: {
    en: 'Take your things with you.',
    he: 'לא לשכוח את החפצים שלך.',
    es: 'Llévate tus cosas.',
  },
  end_trip_slider_text: words.endRide,
  end_trip_v2_reoprt_damage_button: words.reportDamage,
  take_picture_of_mm: {
    en: 'Get the whole vehicle into the frame',
    he: 'כל הכלי בתוך המסגרת',
    es: 'Encuadra todo el vehículo',
  },
  take_picture_of_bicycle: {
    en: 'Get the whole bicycle into the frame',
    he: 'כל האופניים בתוך המסגרת',
    es: 'Encuadra toda la bicicleta',
  },
  take_picture_of_ebike: {
    en: 'Get the whole e-bike into the frame',
    he: 'כל האופניים החשמליים בתוך המסגרת',
    es: 'Encuadra toda la bicicleta eléctrica',
  },
  submit_to_end_trip_mm: words.endRide,
  retake_photo_mm: { en: 'Take another', he: 'צילום חדש', es: 'Repetir la foto' },
  end_ride_ble_error_title: {
    en: 'We couldn’t lock the e-bike',
    he: 'לא הצלחנו לנעול את האופניים',
    es: 'No pudimos cerrar la bicicleta',
  },
  end_ride_ble_error_description: {
    en: 'Please close its lock by hand, then take a photo.',
    he: 'סוגרים את המנעול ביד, ואז מצלמים.',
    es: 'Cierra el candado a mano y haz una foto.',
  },
  end_ride_ble_error_approve_bt: { en: 'Take the photo', he: 'לצילום', es: 'Hacer la foto' },
  motion_detected_title: { en: 'The e-bike is moving', he: 'האופניים בתנועה', es: 'La bicicleta se mueve' },
  motion_detected_description: {
    en: 'Stand still, then end your ride again.',
    he: 'עוצרים, ואז מסיימים שוב את הנסיעה.',
    es: 'Detente y termina el viaje otra vez.',
  },
  motion_detected_approve_bt: { en: 'Got it', he: 'הבנתי', es: 'Entendido' },
};
