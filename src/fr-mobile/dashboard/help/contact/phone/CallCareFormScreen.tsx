import { useState } from 'react'
import { Box, Button, showToast, TabList } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../../typed'
import { CallbackContactForm } from './CallbackContactForm'
import { ContactCareByPhone, HotlineButton } from './ContactCareByPhone'
import { useCallbackForm } from './useCallbackForm'

const TABS = ['callback', 'callUs'] as const

export default function CallCareFormScreen({ navigation, route }: FrScreen<'CallCareForm'>) {
  const t = useT()
  const { userId, careContext, eligibilityReasons, hasUserHotlineAccess, hotlinePhoneNumber } = route.params
  const hotlineNumber = hasUserHotlineAccess && hotlinePhoneNumber
  const [tab, setTab] = useState<(typeof TABS)[number]>('callUs')
  const form = useCallbackForm(route.params, showThatItWasSent)

  function showThatItWasSent() {
    const isFromAssistant = Boolean(careContext.automated_answer_context)
    const hasLeft = !navigation.isFocused()
    if (isFromAssistant || hasLeft)
      showToast({ variant: 'positive', message: t('app:callbackContactScreen.success') })
    if (hasLeft) return
    if (isFromAssistant) navigation.navigate('AutomatedAnswersScreen')
    // Going back from there must not lead to a form that has been sent.
    else navigation.replace('CallbackSuccessView', { userId })
  }

  const isCalling = hotlineNumber && tab === 'callUs'
  return (
    <ScreenContainer
      title={t(hotlineNumber ? 'app:callCare.title' : 'app:callbackContactScreen.body.header')}
      footerElement={
        isCalling ? (
          <HotlineButton hotlineNumber={hotlineNumber} />
        ) : (
          <Button size="lg" progress={form.isSending} onPress={form.submit}>
            {t('app:callbackContactScreen.form.submit')}
          </Button>
        )
      }
    >
      {hotlineNumber && !!eligibilityReasons?.length && (
        <Box sx={{ marginHorizontal: -16, marginBottom: '$px24' }}>
          <TabList
            items={TABS.map((name) => ({ title: t(`app:callCare.${name}.title`) }))}
            selectedIndex={TABS.indexOf(tab)}
            onPress={(index) => setTab(TABS[index] ?? 'callUs')}
          />
        </Box>
      )}
      {isCalling ? <ContactCareByPhone userId={userId} /> : <CallbackContactForm form={form} />}
    </ScreenContainer>
  )
}
