import { type IconTable, mark, tree } from '../format';
import { plain } from '../plain';

export const appElements = {
  arrow_europe: tree('0 0 14 14', plain('0 0 14 14', '{fill}')),
  vi: tree('0 0 20 14', plain('0 0 20 14', '{fill}')),
  arrow: tree('.4 .4 13.8 13.9', plain('.4 .4 13.8 13.9', '{fill}')),
  receiveInfo: tree('0 0 27.6 23.1', plain('0 0 27.6 23.1', '{fill}')),
  deleteAccount: tree('0 0 22.8 23.1', plain('0 0 22.8 23.1', '{fill}')),
  emptyProfile: tree('0 0 77 77', plain('0 0 77 77', '{fill}')),
  clusteringPinFront: tree('.7 0 69.9 62.6', plain('.7 0 69.9 62.6', '{fill}')),
  clusteringPinBack: tree('0 0 75.3 69.3', plain('0 0 75.3 69.3', '{fill}')),
  clusteringPinBackChristmas: tree('0 0 36.5 43.7', plain('0 0 36.5 43.7', '{fill}')),
  tavroLogo: tree('{1|58} {2|12} 0 0 1325 604', plain('{1|58} {2|12} 0 0 1325 604', '{fill}')),
  page2: tree('.9 .4 290.9 203.4', plain('.9 .4 290.9 203.4', '{fill}')),
  line: tree('0 .6 108.1 98.6', plain('0 .6 108.1 98.6', '{fill}')),
  marker: tree('0 0 36.5 43.7', plain('0 0 36.5 43.7', '{fill}')),
  close: tree('0 0 18 18', plain('0 0 18 18', '{fill}')),
  tabCar: tree('.5 0 50.5 27', plain('.5 0 50.5 27', '{fill}')),
  tabRoundTrip: tree('8 7.3 11.5 11.2', plain('8 7.3 11.5 11.2', '{fill}')),
  tabShortTrip: tree('3 7 15.8 10.2', plain('3 7 15.8 10.2', '{fill}')),
  password: tree('0 0 17 20', plain('0 0 17 20', '{fill}')),
  doubleArrows: mark('7 10', plain('0 0 7 10')),
  dropdownArrow: mark('11 9', plain('0 0 11 9')),
} satisfies IconTable;
