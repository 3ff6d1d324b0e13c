export { choosePhotos, takePhoto } from './system-picker';
