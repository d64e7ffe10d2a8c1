import { words } from './words';

export const refusals = {
  error_customMessage_error: { en: 'Error occurred', he: 'אופס', es: 'Algo no ha ido bien' },
  error_customMessage_0: {
    en: 'Something went wrong. Please try again in a moment.',
    he: 'משהו השתבש. אפשר לנסות שוב בעוד רגע.',
    es: 'Algo ha fallado. Inténtalo de nuevo en un momento.',
  },
  error_customMessage_401: {
    en: 'You were signed out. Please sign in again.',
    he: 'נותקת מהחשבון. צריך להיכנס שוב.',
    es: 'Tu sesión ha terminado. Inicia sesión de nuevo.',
  },
  error_customMessage_1956: {
    en: 'This is not the vehicle you reserved.',
    he: 'זה לא הרכב שהזמנת.',
    es: 'Este no es el vehículo que has reservado.',
  },
  error_customMessage_4000: {
    en: 'Somebody was faster: this vehicle is taken.',
    he: 'מישהו הקדים אותך: הרכב כבר תפוס.',
    es: 'Alguien ha sido más rápido: este vehículo ya está ocupado.',
  },
  error_customMessage_4004: {
    en: 'Add a payment card first.',
    he: 'קודם צריך להוסיף כרטיס אשראי.',
    es: 'Añade antes una tarjeta de pago.',
  },
  error_customMessage_4010: {
    en: 'That’s not the right code, or it has expired.',
    he: 'הקוד לא נכון, או שפג תוקפו.',
    es: 'El código no es correcto o ha caducado.',
  },
  error_customMessage_4011: {
    en: 'We don’t know this customer. Please check what you typed.',
    he: 'לא מצאנו את הלקוח. כדאי לבדוק מה הוקלד.',
    es: 'No conocemos a este cliente. Revisa lo que has escrito.',
  },
  error_customMessage_4014: {
    en: 'Your registration isn’t finished yet.',
    he: 'ההרשמה שלך עוד לא הושלמה.',
    es: 'Tu registro aún no está terminado.',
  },
  error_customMessage_4052: {
    en: 'Your licence doesn’t cover this vehicle.',
    he: 'הרישיון שלך לא מתאים לרכב הזה.',
    es: 'Tu carné no permite conducir este vehículo.',
  },
  error_customMessage_4077: {
    en: 'You can’t end your ride here. The map shows where you can.',
    he: 'אי אפשר לסיים כאן. המפה מראה איפה כן.',
    es: 'Aquí no puedes terminar. El mapa muestra dónde sí.',
  },
  error_customMessage_4079: { en: 'The engine is still on.', he: 'המנוע עדיין פועל.', es: 'El motor sigue encendido.' },
  error_customMessage_4100: {
    en: 'We can’t find this reservation.',
    he: 'לא מצאנו את ההזמנה.',
    es: 'No encontramos esta reserva.',
  },
  error_customMessage_4101: {
    en: 'You are on your way already. End the ride instead.',
    he: 'כבר יצאת לדרך. אפשר לסיים את הנסיעה.',
    es: 'Ya estás en camino. Termina el viaje.',
  },
  error_customMessage_4102: {
    en: 'This ride hasn’t begun yet.',
    he: 'הנסיעה עוד לא התחילה.',
    es: 'Este viaje aún no ha empezado.',
  },
  error_customMessage_4103: {
    en: 'These times don’t work. Please check when it starts and how long it lasts.',
    he: 'המועדים האלה לא מתאימים. כדאי לבדוק את שעת ההתחלה ואת משך הנסיעה.',
    es: 'Este horario no es posible. Revisa cuándo empieza y cuánto dura.',
  },
  error_customMessage_4104: {
    en: 'Choose one to five stars.',
    he: 'אפשר לבחור בין כוכב אחד לחמישה.',
    es: 'Elige de una a cinco estrellas.',
  },
  error_customMessage_4105: {
    en: 'The car is booked by somebody else at that time.',
    he: 'הרכב מוזמן למישהו אחר בשעות האלה.',
    es: 'El coche está reservado por otra persona a esa hora.',
  },
  error_customMessage_4106: {
    en: 'You’re not at the vehicle yet. Press again once you stand beside it.',
    he: 'עוד לא הגעת לרכב. יש ללחוץ שוב כשעומדים לידו.',
    es: 'Todavía no estás junto al vehículo. Pulsa otra vez cuando estés a su lado.',
  },
  error_customMessage_4107: {
    en: 'This reservation is over.',
    he: 'ההזמנה הזאת הסתיימה.',
    es: 'Esta reserva ya ha terminado.',
  },
  error_customMessage_4108: {
    en: 'The vehicle can’t wait any longer.',
    he: 'הרכב לא יכול לחכות יותר.',
    es: 'El vehículo no puede esperar más.',
  },
  error_customMessage_4109: {
    en: 'We still need a photo of the vehicle.',
    he: 'חסרה לנו תמונה של הרכב.',
    es: 'Aún nos falta una foto del vehículo.',
  },
  error_customMessage_4110: {
    en: 'You have rated this ride already.',
    he: 'כבר דירגת את הנסיעה הזאת.',
    es: 'Ya has valorado este viaje.',
  },
  error_customMessage_4117: { en: 'That’s not your PIN.', he: 'הקוד האישי שגוי.', es: 'Ese no es tu PIN.' },
  error_customMessage_4118: {
    en: 'Too many wrong PINs. Please call us.',
    he: 'יותר מדי ניסיונות. נא להתקשר אלינו.',
    es: 'Demasiados intentos. Llámanos.',
  },
  error_customMessage_4119: {
    en: 'Your PIN is blocked. Please call us.',
    he: 'הקוד האישי נחסם. נא להתקשר אלינו.',
    es: 'Tu PIN está bloqueado. Llámanos.',
  },
  error_customMessage_4231: {
    en: 'There is no free parking within 3 km.',
    he: 'אין חניה פנויה במרחק של 3 ק״מ.',
    es: 'No hay aparcamiento libre a menos de 3 km.',
  },
  error_customMessage_4233: {
    en: 'Your licence is too young for this car.',
    he: 'ותק הרישיון לא מספיק לרכב הזה.',
    es: 'Tu carné es demasiado reciente para este coche.',
  },
  error_customMessage_4301: {
    en: 'This number already belongs to an account.',
    he: 'המספר הזה כבר רשום אצלנו.',
    es: 'Este número ya tiene una cuenta.',
  },
  error_customMessage_4316: {
    en: 'Please leave it at one of the marked places.',
    he: 'נא להשאיר באחד המקומות המסומנים.',
    es: 'Déjalo en uno de los lugares marcados.',
  },
  error_customMessage_4318: words.hasVehicle,
  error_customMessage_4320: {
    en: 'This vehicle can’t be reserved at this hour.',
    he: 'אי אפשר להזמין את הרכב בשעה הזאת.',
    es: 'Este vehículo no se puede reservar a esta hora.',
  },
  error_customMessage_4323: {
    en: 'The tail box is still open.',
    he: 'הארגז עדיין פתוח.',
    es: 'El baúl sigue abierto.',
  },
  error_customMessage_4338: {
    en: 'Your plan doesn’t include this vehicle.',
    he: 'המסלול שלך לא כולל את הרכב הזה.',
    es: 'Tu tarifa no incluye este vehículo.',
  },
  error_customMessage_4343: {
    en: 'Your card didn’t accept the deposit.',
    he: 'הכרטיס לא אישר את הפיקדון.',
    es: 'Tu tarjeta no ha aceptado la fianza.',
  },
  error_customMessage_4344: {
    en: 'This code isn’t one of ours.',
    he: 'הקוד הזה לא שלנו.',
    es: 'Este código no es nuestro.',
  },
  error_customMessage_4345: {
    en: 'We can’t see where you are. Please switch your location on.',
    he: 'המיקום שלך לא ידוע לנו. נא להפעיל אותו.',
    es: 'No vemos dónde estás. Activa la ubicación.',
  },
  error_customMessage_4352: {
    en: 'Your plan doesn’t include this vehicle.',
    he: 'המסלול שלך לא כולל את הרכב הזה.',
    es: 'Tu tarifa no incluye este vehículo.',
  },
  error_customMessage_4354: { en: 'This vehicle is taken.', he: 'הרכב הזה תפוס.', es: 'Este vehículo está ocupado.' },
  error_customMessage_4412: {
    en: 'Please update your driving licence.',
    he: 'צריך לעדכן את רישיון הנהיגה.',
    es: 'Actualiza tu carné de conducir.',
  },
  error_customMessage_4414: {
    en: 'We are still checking your licence.',
    he: 'אנחנו עדיין בודקים את הרישיון שלך.',
    es: 'Todavía estamos revisando tu carné.',
  },
  error_customMessage_4426: { en: 'This offer is over.', he: 'ההצעה הסתיימה.', es: 'Esta oferta ha terminado.' },
  error_customMessage_4449: {
    en: 'Your card didn’t accept the longer time.',
    he: 'הכרטיס לא אישר את ההארכה.',
    es: 'Tu tarjeta no ha aceptado la ampliación.',
  },
  error_customMessage_4453: { en: 'That’s not the right code.', he: 'הקוד לא נכון.', es: 'El código no es correcto.' },
  error_customMessage_7088: {
    en: 'Your plan doesn’t include this kind of rental.',
    he: 'המסלול שלך לא כולל השכרה כזאת.',
    es: 'Tu tarifa no incluye este tipo de alquiler.',
  },
};
