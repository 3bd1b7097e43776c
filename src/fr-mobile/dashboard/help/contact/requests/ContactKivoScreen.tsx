import { Button, ListHeader, VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../../typed'
import { continueContact, startNewContact } from '../../assistant/conversation/contact'
import { CareContactsSummary } from './CareContactsSummary'
import { useNumCareContacts } from './useNumCareContacts'

/** Shows a member what is under way before another question begins. */
export default function ContactKivoScreen({ navigation, route }: FrScreen<'ContactKivoScreen'>) {
  const t = useT()
  const contacts = useNumCareContacts()
  const hasAssistantContact = contacts.numCareContactsAiAssistant > 0

  function openAssistant() {
    if (hasAssistantContact) continueContact(route.params)
    else startNewContact(route.params)
    navigation.navigate('AutomatedAnswersScreen')
  }

  return (
    <ScreenContainer
      title={t('app:automatedAnswer.contactKivo.title')}
      subtitle={t('app:automatedAnswer.contactKivo.subtitle')}
    >
      <ListHeader
        title={
          contacts.totals.data
            ? t('app:automatedAnswer.contactKivo.requestsHeaderTitle', {
                count: contacts.numTotalCareContacts,
              })
            : t('app:automatedAnswer.careContactsSummary.title')
        }
      />
      <CareContactsSummary {...contacts} />
      <VStack gap="$px8">
        <ListHeader title={t('app:automatedAnswer.contactKivo.newQuestionHeaderTitle')} />
        <Button variant="secondary" onPress={openAssistant}>
          {t(
            hasAssistantContact
              ? 'app:automatedAnswer.contactKivo.newQuestionContinueCta'
              : 'app:automatedAnswer.contactKivo.newQuestionContactCta',
          )}
        </Button>
      </VStack>
    </ScreenContainer>
  )
}
