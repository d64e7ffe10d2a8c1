export { given } from '../kit';
export { radio, scripted, SILENT } from './script';
