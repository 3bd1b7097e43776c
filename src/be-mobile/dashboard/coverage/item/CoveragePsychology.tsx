import { Fragment } from 'react'
import { Paragraph } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { TalkToPsychologistCTA } from '../../../services/TalkToPsychologistCTA'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useOpen, useT } from '../../../typed'
import type { BlockOf } from '../catalogue/coverageItem'
import { Section } from './Section'

interface Props {
  block: BlockOf<'psychology'>
  /** The page describes the member's own cover: a video session can't be booked for anybody else. */
  isOwn: boolean
}

export function CoveragePsychology({ block, isOwn }: Props) {
  const t = useT()
  const open = useOpen()
  const { displayIntercomComposer } = useDisplayIntercom()
  const presses = {
    text: undefined,
    intercom: () => displayIntercomComposer(t('app:contactUs.psychologistInvoiceTemplate')),
    reimbursed: open('GetReimbursedFlow'),
  }
  return (
    <Section title={block.title}>
      {isOwn && <TalkToPsychologistCTA />}
      <Paragraph size="size16" color="grey700" sx={{ marginBottom: 0 }}>
        {block.paragraphs.map(({ type, value }) => (
          <Fragment key={value}>
            {presses[type] ? <InlineLink onPress={presses[type]}>{value}</InlineLink> : value}
          </Fragment>
        ))}
      </Paragraph>
    </Section>
  )
}
