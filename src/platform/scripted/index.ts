export { given } from '../kit';
export { scripted, SILENT } from './script';
