export const unlock = {
  unlock_vehicle_scree_title: 'Tu PIN',
  unlock_vehicle_scree_subtitle: 'Las cuatro cifras que elegiste al registrarte',
  unlock_vehicle_scree_error: 'Ese no es tu PIN. Inténtalo de nuevo.',
  unlock_vehicle_scree_forgot: '¿Lo has olvidado?',
  unlock_vehicle_scree_contact: 'Llámanos',
  driving_unlock_doors: 'Abrir las puertas',
};
