import { useUserSevereIllnessesQuery } from '@/api-sdk/be/severeIllnesses'
import { isSameId, type Id } from '@/api-sdk/core'
import { Action } from '@/design-system'
import { useMayActFor } from '../../../member/forWhom'
import { useOpen, useT } from '../../../typed'
import type { BlockOf } from '../catalogue/coverageItem'
import { Section } from './Section'

interface Props {
  block: BlockOf<'reimbursementFlow'>
  itemTitle: string
  beneficiaryId: Id
}

/** A severe illness is approved first. Its care can be claimed once one is recognised. */
export function CoverageReimbursementFlowBlock({ block, itemTitle, beneficiaryId }: Props) {
  const t = useT()
  const open = useOpen()
  const { data: illnesses } = useUserSevereIllnessesQuery()
  const mayAct = useMayActFor()(({ user }) => isSameId(user.id, beneficiaryId))
  if (!mayAct) return null
  return (
    <Section title={block.title}>
      {block.actions.includes('requestApproval') ? (
        <Action
          title={t('app:coverage.reimbursementFlow.requestApproval.title')}
          subtitle={t('app:coverage.reimbursementFlow.requestApproval.subtitle')}
          decorProps={{ type: 'icon', visual: 'BubbleWithDots' }}
          onPress={open('RequestApproval', { coverageItemTitle: itemTitle, beneficiaryId })}
        />
      ) : null}
      {illnesses?.length ? (
        <Action
          title={t('app:homeScreen.getReimbursed.button')}
          subtitle={t('app:homeScreen.getReimbursed.subtitle')}
          decorProps={{ type: 'icon', visual: 'Piggy' }}
          onPress={open('GetReimbursedFlow', { beneficiaryId })}
        />
      ) : null}
    </Section>
  )
}
