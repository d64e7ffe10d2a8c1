import { Actions } from '../../service';
import { tabBarIcons } from './icons';

interface TabRow {
  label: string;
  fallback: string;
  icon: { selected: () => string; unselected: () => string };
  gap: number;
  press: (limitedRate: boolean) => void;
}

/** The buttons of the bar, by the routes of the home screens. */
export const tabRows: Record<string, TabRow> = {
  main: {
    label: 'bottom_navigation_main',
    fallback: 'Map',
    icon: { selected: tabBarIcons.mapSelected, unselected: tabBarIcons.mapUnselected },
    gap: 3,
    press: () => Actions.main({ type: 'reset' }),
  },
  planMyTrip: {
    label: 'bottom_navigation_hourly_rent',
    fallback: 'Hourly rent',
    icon: { selected: tabBarIcons.hourlyRentSelected, unselected: tabBarIcons.hourlyRentUnselected },
    gap: 3,
    press: (limitedRate) => (limitedRate ? Actions.limitedRate({ cameFrom: 'planMyTrip' }) : Actions.planMyTrip()),
  },
  midTerm: {
    label: 'bottom_navigation_mid_term_rent',
    fallback: 'Car rent',
    icon: { selected: tabBarIcons.midTermRentSelected, unselected: tabBarIcons.midTermRentUnselected },
    gap: 0,
    press: () => Actions.midTerm(),
  },
};
