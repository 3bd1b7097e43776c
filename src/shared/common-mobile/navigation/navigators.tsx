export { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
export { NavigationContainer } from '@react-navigation/native'
export { createNativeStackNavigator } from '@react-navigation/native-stack'
