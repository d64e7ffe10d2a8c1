import { IntentChooser } from '../../components';
import { IS_IOS } from '../../core/rtl';
import { translation } from '../../core/texts';
import { canOpenUrl, openUrl } from '../../platform/openers';
import { showAlert } from '../../platform/systemAlert';
import type { FlowState } from '../../store';

/** The maps applications for iPhones, each with the address that opens it. */
const apps = [
  { name: 'Apple Maps', scheme: 'maps:', to: (place: string, name: string) => `maps:?ll=${place}&q=${name}` },
  { name: 'Google Maps', scheme: 'comgooglemaps:', to: (place: string) => `comgooglemaps://?daddr=${place}` },
  { name: 'Waze', scheme: 'waze:', to: (place: string) => `waze://?ll=${place}&navigate=yes` },
  {
    name: 'Moovit',
    scheme: 'moovit:',
    to: (place: string, name: string) =>
      `moovit://directions?dest_lat=${place.split(',')[0]}&dest_lon=${place.split(',')[1]}&dest_name=${name}`,
  },
];

const isThere = ({ scheme }: (typeof apps)[0]) => canOpenUrl(`${scheme}//`).catch(() => false);

/** Opens a place in the maps application that the customer chooses. Android lists them by itself. */
export async function chooseMapApp(latitude: number, longitude: number, label = '') {
  const place = `${latitude},${longitude}`;
  if (!IS_IOS) {
    // Without the label: some applications would search for its words, and lead elsewhere.
    openUrl(`geo:${place}?q=${place}`).catch(() => IntentChooser.Navigation(latitude, longitude, label));
    return;
  }
  const installed = await Promise.all(apps.map(isThere));
  const open = (url: string) => void openUrl(url).catch(console.warn);
  showAlert(
    translation('navigation_apps_select_title') || 'Open in Maps',
    translation('navigation_apps_select_description') || 'What app would you like to use?',
    [
      ...apps
        .filter((_, index) => installed[index])
        .map(({ name, to }) => ({ text: name, onPress: () => open(to(place, encodeURIComponent(label))) })),
      { text: translation('navigation_apps_select_cancel_btn') || 'Cancel', style: 'cancel' as const },
    ],
  );
}

/** Opens the vehicle's place in a maps application. Does nothing while the place is unknown. */
export const leadToVehicle = ({ locationDetails }: FlowState) => {
  const { location, address } = locationDetails ?? {};
  const open = IS_IOS ? chooseMapApp : IntentChooser.Navigation;
  if (location) open(location.latitude, location.longitude, address?.fullAddress ?? '');
};
