export { DashboardTabNavigator as default } from './DashboardTabNavigator'
