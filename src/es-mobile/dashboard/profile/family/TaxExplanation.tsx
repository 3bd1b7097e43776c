import { Fragment, useState } from 'react'
import { BottomSheet, Button, Heading, Paragraph } from '@/design-system'
import { useT } from '../../../typed'

const TEXTS = 'app:civilStatus.taxExplanationBottomSheet'

/** The button that tells why the civil status matters. */
export function TaxExplanation({ label }: { label: string }) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <Button
        variant="plain"
        size="sm"
        icon="RoundedInfo"
        aria-haspopup="dialog"
        sx={{ alignSelf: 'flex-start' }}
        onPress={() => setIsOpen(true)}
      >
        {label}
      </Button>
      <CivilStatusBottomSheet visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  )
}

function CivilStatusBottomSheet(sheet: { visible: boolean; onClose(): void }) {
  const t = useT()
  return (
    <BottomSheet.Modal {...sheet} closeButton="close" title={t(`${TEXTS}.title`)}>
      {(['Married', 'NotMarried'] as const).map((status) => (
        <Fragment key={status}>
          <Heading variant="xs" aria-level={2}>
            {t(`${TEXTS}.subtitle${status}`)}
          </Heading>
          <Paragraph size="size16">{t(`${TEXTS}.body${status}`)}</Paragraph>
        </Fragment>
      ))}
    </BottomSheet.Modal>
  )
}
