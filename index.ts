/*
 * Registers the root component. Imports are evaluated in order, so `installRuntime` runs before
 * `AppRoot` loads.
 */
import './src/root/installRuntime'
import { registerRootComponent } from 'expo'
import { AppRoot } from './src/root/AppRoot'

registerRootComponent(AppRoot)
