import { PopupsOfTable } from '../../../components';
import type { BottomSheetRef } from '../../../navigation/appContext';
import { radarPopups } from '../../radar/popups';
import { WaiverOffer } from '../../waiver/WaiverOffer';
import { popups } from './table';

const all = { ...popups, ...radarPopups };

/** The popups that may appear over any screen. A flag in the store opens each of them. */
const MainMapPopups = ({ bottomSheetRef }: { bottomSheetRef: BottomSheetRef }) => (
  <>
    <PopupsOfTable popups={all} known={bottomSheetRef} />
    <WaiverOffer />
  </>
);

export default MainMapPopups;
