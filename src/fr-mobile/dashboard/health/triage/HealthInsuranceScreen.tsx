import { useCurrentUserId } from '@/api-sdk/core'
import { useIsOfficeOpenQuery } from '@/api-sdk/fr/insurance/support'
import { Action, Screen, VStack } from '@/design-system'
import { useDisplayIntercomComposer } from '@/shared/common-mobile/support-chat/messenger'
import { useOpen, useT } from '../../../typed'
import { getCareContext } from '../../help/support-chat/careContext'

export default function HealthInsuranceScreen() {
  const t = useT()
  const open = useOpen()
  const openComposer = useDisplayIntercomComposer()
  const { data: isOfficeOpen } = useIsOfficeOpenQuery()
  const userId = useCurrentUserId()
  const careContext = getCareContext({ page: 'TriageMedicalConversationHealthInsurance', userId })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title emojis={['💸']} title={t('app:triageMedicalConversationHealthInsurance.header')} />
        <VStack gap="$px12" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <Action
            decorProps={{ type: 'emoji', visual: '🔍' }}
            title={t('app:triageMedicalConversationHealthInsurance.body.question.title')}
            subtitle={t('app:triageMedicalConversationHealthInsurance.body.question.subtitle')}
            onPress={open('Help')}
          />
          <Action
            decorProps={{ type: 'emoji', visual: '💌' }}
            title={t('app:triageMedicalConversationHealthInsurance.body.message.title')}
            subtitle={t('app:triageMedicalConversationHealthInsurance.body.message.subtitle')}
            onPress={open('AsyncContactForm', { careContext })}
          />
          <Action
            decorProps={{ type: 'emoji', visual: '💬' }}
            title={t('app:triageMedicalConversationHealthInsurance.body.chat.title')}
            subtitle={t(
              isOfficeOpen
                ? 'app:triageMedicalConversationHealthInsurance.body.chat.subtitleOpen'
                : 'app:triageMedicalConversationHealthInsurance.body.chat.subtitleClosed',
            )}
            variant={isOfficeOpen ? 'default' : 'disabled'}
            onPress={() => openComposer()}
          />
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
