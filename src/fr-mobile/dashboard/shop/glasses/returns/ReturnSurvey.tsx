import { useState } from 'react'
import { isSameId, type Id } from '@/api-sdk/core'
import {
  EYEWEAR_RETURN_REASONS,
  useEyewearOrdersQuery,
  useEyewearUpdateOrderMutation,
  type EyewearReturnReason,
} from '@/api-sdk/fr/glassesOrders'
import { Button, SelectOptionItem, showToast, TextArea } from '@/design-system'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useFrNavigation, useT } from '../../../../typed'
import { isReturnable } from './isReturnable'
import { ReturnHelp } from './ReturnHelp'

const TEXTS = 'eyewear:returnSurvey'

interface Props {
  orderId: Id
  /** Whoever has sent theirs back without a word is asked afterwards. */
  asksAfterwards?: boolean
}

/** Why glasses go back. Whoever still has them then reads how to get the label. */
export function ReturnSurvey({ orderId, asksAfterwards }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const orders = useEyewearOrdersQuery({ withKids: true, refetchOnMount: 'always' })
  const { mutateAsync: update } = useEyewearUpdateOrderMutation()
  const form = useForm({
    initialValues: { reason: undefined as EyewearReturnReason | undefined, comment: '' },
    async onSubmit({ reason, comment }) {
      if (!reason) return
      await update({ orderId, payload: { returnReason: reason, returnComment: comment } })
      if (!wasReturned) return setNeedsLabel(true)
      showToast({ variant: 'positive', message: t('kivoShop:feedback.thanksForYourFeedback') })
      return navigation.goBack()
    },
  })

  // A link may name anything.
  const order = orders.data?.find(({ id }) => isSameId(id, orderId))
  const isReturned = order?.status === 'returned'
  // Also a try whose answer was lost makes it one, and its member still needs the label.
  const [wasReturned, setWasReturned] = useState<boolean>()
  if (order && wasReturned === undefined) setWasReturned(isReturned)
  const [needsLabel, setNeedsLabel] = useState(false)
  // The answer itself makes it a returned order, before it is known to have arrived.
  const isAsked = order && (isReturned ? asksAfterwards || form.values.reason : isReturnable(order))
  if (!order || (!isAsked && orders.isFetching))
    return <PendingPage queries={[orders]} title={t(`${TEXTS}.title`)} mayBeGone />
  if (!isAsked || needsLabel) return <ReturnHelp isUnderWay={isReturned || needsLabel} />
  return (
    <StepPage
      title={t(`${TEXTS}.title`)}
      subtitle={[order.frame.name, order.firstName].filter(Boolean).join(' • ')}
      footer={
        <>
          <SendFailure failure={form.failure}>{t(`${TEXTS}.notSent`)}</SendFailure>
          <Button size="lg" disabled={!form.values.reason} progress={form.isSending} onPress={form.submit}>
            {t(`${TEXTS}.send`)}
          </Button>
        </>
      }
    >
      {EYEWEAR_RETURN_REASONS.map((reason) => (
        <SelectOptionItem
          key={reason}
          title={t(`${TEXTS}.reasons.${reason}`)}
          hideCaret
          selected={reason === form.values.reason}
          onPress={() => form.set({ reason })}
        />
      ))}
      <TextArea label={t(`${TEXTS}.comment`)} minHeight={112} {...form.field('comment')} />
    </StepPage>
  )
}
