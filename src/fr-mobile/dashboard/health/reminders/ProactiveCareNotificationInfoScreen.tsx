import { useMemo, useState } from 'react'
import { isSameId } from '@/api-sdk/core/cache/keys'
import {
  useProactiveCareNotificationCompleteMutation,
  useProactiveCareNotificationDismissMutation,
  useProactiveCareNotificationsQuery,
  type ProactiveCareNotification,
} from '@/api-sdk/fr/proactiveCare'
import { BaseText, Button, VStack } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { markdownToRichNodes } from '@/shared/common-mobile/rich-text/markdown'
import { RichBlocks } from '@/shared/common-mobile/rich-text/RichBlocks'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { getErrorMessage } from '../../../identity/apiErrors'
import { useT, type FrScreen } from '../../../typed'
import { RichTextImage } from '../../help/rich-text/RichTextImage'
import { KivoMapCTA } from '../care-buttons/ProactiveCareCTA'

type Props = FrScreen<'ProactiveCareNotificationInfo'>

export default function ProactiveCareNotificationInfoScreen({ route: { params } }: Props) {
  const query = useProactiveCareNotificationsQuery()
  const listed = query.data?.find(({ id }) => isSameId(id, params.proactiveCareNotificationId))
  // Once it is done it leaves the list, while this page is still closing, or tells that the answer was lost.
  const [reminder, setReminder] = useState(listed)
  if (listed && listed !== reminder) setReminder(listed)

  if (!reminder) return <PendingPage queries={[query]} mayBeGone />
  return <ReminderPage reminder={reminder} />
}

function ReminderPage({ reminder }: { reminder: ProactiveCareNotification }) {
  const t = useT()
  const close = useCloseScreen()
  const complete = useProactiveCareNotificationCompleteMutation()
  const dismiss = useProactiveCareNotificationDismissMutation()
  const { guard, failure } = useSendGuard()
  const { id, campaignName, campaignEmoji, content, healthProfessionalTag } = reminder

  const nodes = useMemo(
    () => markdownToRichNodes(content, ({ url, alt }) => <RichTextImage src={url} alt={alt ?? ''} />),
    [content],
  )

  const settle = ({ mutateAsync }: typeof complete) =>
    guard(async () => {
      await mutateAsync({ id })
      close()
    })

  const footer = (
    <VStack gap="$px12">
      <SendFailure failure={failure}>{getErrorMessage(failure, t)}</SendFailure>
      <BaseText weight="medium" align="center">
        {t('app:proactiveCareNotificationInfo.bothStop')}
      </BaseText>
      {/* Neither looks like the way to close a page that was only read. */}
      <Button variant="secondary" progress={complete.isPending} onPress={() => settle(complete)}>
        {t('app:proactiveCareNotificationInfo.done')}
      </Button>
      <Button variant="secondary" progress={dismiss.isPending} onPress={() => settle(dismiss)}>
        {t('app:proactiveCareNotificationInfo.notForMe')}
      </Button>
    </VStack>
  )
  return (
    <ScreenContainer title={campaignName} titleEmoji={campaignEmoji ?? undefined} footerElement={footer}>
      <VStack gap="$px24">
        <RichBlocks nodes={nodes} />
        {healthProfessionalTag && <KivoMapCTA tag={healthProfessionalTag} label={null} />}
      </VStack>
    </ScreenContainer>
  )
}
