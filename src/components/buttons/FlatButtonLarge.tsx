export {FlatButton as FlatButtonLarge} from './FlatButton';
