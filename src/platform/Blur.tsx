import { BlurView } from 'expo-blur'
import { StyleSheet } from 'react-native'

/** Frosted glass over all of its parent. The kit serves browsers too; on Android it is a pale veil. */
export const Blur = () => <BlurView tint="light" intensity={20} style={StyleSheet.absoluteFill} />
