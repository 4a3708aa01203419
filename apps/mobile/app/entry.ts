import { registerRootComponent } from 'expo';
import './lateCode';
import { App } from './App';

registerRootComponent(App);
