import { useState } from 'react'
import { useUpdatePolicyOptionContractMutation } from '@/api-sdk/fr/individual/optionContracts'
import type { HealthCoverage } from '@/api-sdk/fr/insurance/healthCoverage'
import { VStack } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { getErrorMessage } from '../../../identity/apiErrors'
import { isLeavingPolicy } from '../../../policy/coverPeriod'
import { canTakeOption, getGivenOptionPriceRules, getHeldOption } from '../../../policy/policyOptions'
import { useT } from '../../../typed'
import { getLastDay, type OptionOffer } from '../choices'
import { BaseHeader } from './BaseHeader'
import { FixedColumnTable } from './FixedColumnTable'
import { getGuaranteesToDisplay, getHighlightedGuarantees } from './highlightedGuarantees'
import { OptionHeader } from './OptionHeader'
import { TerminateOptionModal } from './TerminateOptionModal'

interface Props {
  offer: OptionOffer
  /** Null stands for the cover without any option. */
  columns: { optionNumber: number | null; coverage: HealthCoverage }[]
  onOptionAdded(optionNumber: number): void
}

/** Compares the levels of cover. The member's own option can be ended here, and its end taken back. */
export function OptionsTable({ offer: { policy, settings, payers }, columns, onOptionAdded }: Props) {
  const t = useT()
  const [isEnding, setIsEnding] = useState(false)
  const { guard, isSending, failure } = useSendGuard()
  const update = useUpdatePolicyOptionContractMutation()
  const held = getHeldOption(settings)
  const lastDay = held && getLastDay(held)
  const isFree = payers.option === 'nobody'
  // One that is ended is paid until the end of the month all the same. If nobody would pay for it after that, as in
  // portability, ending it saves nothing, and it couldn't be had again.
  const canEnd = canTakeOption(policy, settings)

  // A sheet can still be pressed while it closes, so the option is looked at again.
  const latest = useLatest(held)
  const terminate = () =>
    guard(async () => {
      setIsEnding(false)
      if (!latest.current || latest.current.endDate) return
      const { id } = latest.current
      await update.mutateAsync(lastDay ? { id, endDate: lastDay } : { id, isCancelled: true })
    })
  const resume = () =>
    guard(async () => {
      if (held) await update.mutateAsync({ id: held.id, isResumed: true })
    })

  const headers = columns.map(({ optionNumber }) =>
    optionNumber === null ? (
      <BaseHeader key="base" policy={policy} isShared={payers.isShared} />
    ) : (
      <OptionHeader
        key={optionNumber}
        optionNumber={optionNumber}
        price={isFree ? undefined : getGivenOptionPriceRules(settings, optionNumber)?.primaryPrice}
        isSubscribed={[held?.optionNumber, held?.upgrade?.optionNumber].includes(optionNumber)}
        canTerminate={held?.optionNumber === optionNumber && !held.endDate && canEnd}
        canResume={held?.optionNumber === optionNumber && isLeavingPolicy(policy, held)}
        isLoading={isSending}
        onOptionAdded={onOptionAdded}
        onOptionTerminate={() => setIsEnding(true)}
        onOptionResume={resume}
      />
    ),
  )

  return (
    <VStack gap="$px16">
      <SendFailure failure={failure}>{getErrorMessage(failure, t)}</SendFailure>
      <FixedColumnTable
        headers={headers}
        data={getGuaranteesToDisplay(columns.map(({ coverage }) => getHighlightedGuarantees(coverage, t)))}
      />
      <TerminateOptionModal
        visible={isEnding}
        lastDay={lastDay ?? undefined}
        upgrade={held?.upgrade?.optionNumber}
        onClose={() => setIsEnding(false)}
        onConfirm={terminate}
      />
    </VStack>
  )
}
