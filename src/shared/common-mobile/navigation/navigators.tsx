export { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
export { createNativeStackNavigator } from '@react-navigation/native-stack'
