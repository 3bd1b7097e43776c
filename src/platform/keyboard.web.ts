// A browser keeps the focused field above the keyboard by itself.
export { Fragment as KeyboardProvider } from 'react'
export { KeyboardAvoidingView, ScrollView as KeyboardAwareScrollView } from 'react-native'
