import { useEffect } from 'react'
import { useFlexbenStatusQuery } from '@/api-sdk/be/cover'
import { useCurrentUserId } from '@/api-sdk/core'
import { Button, Icon, Paragraph } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useLatest } from '@/foundation/hooks'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useOpen, useT, type BeScreen } from '../../../typed'
import { SupportLine } from './SupportLine'

const TEXTS = 'app:flexben.pendingCoverageLinkingNotice'

/**
 * Holds a member who may not link until the policy's primary member has. Each return to the app asks again. Without an
 * answer they may go on. Their card and the travel assistance never wait for somebody else.
 */
export default function PendingNoticeScreen({ navigation }: BeScreen<'PendingCoverageLinkingNotice'>) {
  const t = useT()
  const open = useOpen()
  const userId = useCurrentUserId()
  const status = useFlexbenStatusQuery()
  const close = useLatest(useCloseScreen())
  usePreventNavigatingBack()

  const isNeeded =
    status.data === undefined
      ? undefined
      : !status.isError && status.data?.flexbenChoiceLinkingNeeded === true
  useEffect(() => {
    if (isNeeded === false) close.current()
    if (!isNeeded) return undefined
    return navigation.addListener('beforeRemove', (event) => {
      // A stay that was declared from the card ends with the way to the tabs: without it, its last page has no way out.
      if (navigation.isFocused()) event.preventDefault()
    })
  }, [isNeeded, navigation, close])

  if (!status.data) return <PendingPage queries={[status]} />
  const primaryFirstName = status.data.policyPrimaryUserFirstName
  return (
    <StepPage
      title={t(`${TEXTS}.title`, { primaryFirstName })}
      leftItem={<Icon visual="TimeSimple" size="size40" variant="yellow-to-orange" />}
      footer={
        <>
          {userId && (
            <Button variant="secondary" onPress={open('CardDetails', { userId })}>
              {t('app:cards.showDetails')}
            </Button>
          )}
          <Button variant="secondary" onPress={open('TravelAssistanceScreen')}>
            {t('app:travelAssistance.title')}
          </Button>
          <SupportLine />
        </>
      }
    >
      <Paragraph size="size16" color="grey700">
        {t(`${TEXTS}.description`, { primaryFirstName })}
      </Paragraph>
    </StepPage>
  )
}
