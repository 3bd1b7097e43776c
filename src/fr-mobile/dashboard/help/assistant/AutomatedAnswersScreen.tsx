/*
 * Hosts the assistant's conversation, with the messages above and the footer below, and makes room
 * for the keyboard. The messages are read from shared contact state and not passed down, while the
 * footer is given the services and the way to close. On mount the screen calls resume, to take up
 * a contact that may have begun earlier.
 */
import { useEffect } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, Screen } from '@/design-system'
import { KeyboardAvoidingView } from '@/platform/keyboard'
import { useLatest } from '@/foundation/hooks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT } from '../../../typed'
import { Messages } from './Messages'
import { resume } from './conversation/actions'
import { useServices } from './conversation/useServices'
import { Footer } from './footer/Footer'

/** Shows the contact under way. Leaving stops nothing. */
export default function AutomatedAnswersScreen() {
  const t = useT()
  const services = useServices()
  const close = useCloseScreen()
  const { bottom } = useSafeAreaInsets()

  // Going through a ref keeps services out of the effect's dependencies. Listed there, a new
  // services object would call resume again in the middle of a conversation.
  const latest = useLatest(services)
  useEffect(() => resume(latest.current), [latest])

  return (
    <Screen.Container backgroundColor="white">
      {/* The keyboard covers the bottom inset, for which the footer has already left room. */}
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={{ flex: 1 }}>
        <Box sx={{ borderBottomWidth: 1, borderColor: 'grey100' }}>
          <Screen.Nav
            alwaysShowTitle
            title={t('app:automatedAnswer.title')}
            leftItem={<Screen.BackButton visual="Close" />}
          />
        </Box>
        <Messages />
        <Footer services={services} onClose={close} />
      </KeyboardAvoidingView>
    </Screen.Container>
  )
}
