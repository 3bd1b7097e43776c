import { ActivityIndicator } from 'react-native'

export function LoadingScreen() {
  return <ActivityIndicator style={{ flex: 1 }} />
}
