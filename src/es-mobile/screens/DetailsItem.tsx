import { useState, type ReactNode } from 'react'
import { BottomSheet, ListItem, Text, type IconName } from '@/design-system'

interface Props {
  title: string
  value: string
  visual: IconName
  /** A press on the row opens it as a sheet. */
  explanation?: { title: string; body: ReactNode }
}

/** A small label above its value. */
export function DetailsItem({ title, value, visual, explanation }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <ListItem
        subtitleView={
          <>
            <Text size="size14" color="grey700">
              {title}
            </Text>
            <Text size="size16" weight="medium">
              {value}
            </Text>
          </>
        }
        decorProps={{ type: 'icon', visual, size: 'size32', color: 'grey800' }}
        optionProps={explanation && { type: 'icon', visual: 'RoundedInfoLine', color: '$indigo500' }}
        onPress={explanation && (() => setIsOpen(true))}
      />
      {explanation && (
        <BottomSheet.Modal
          visible={isOpen}
          title={explanation.title}
          closeButton="close"
          onClose={() => setIsOpen(false)}
        >
          {explanation.body}
        </BottomSheet.Modal>
      )}
    </>
  )
}
