export {NavigationModalBack as StackNavigatorClose} from './NavigationModalBack';
