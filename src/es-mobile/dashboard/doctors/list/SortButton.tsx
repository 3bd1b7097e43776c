/*
 * Shows the current order as a small button, and changes it through a sheet of radio rows. The
 * order belongs to the parent: `value` comes in, a pressed row moves only the pending choice, and
 * the save button reports that choice through `onChange`. Closing the sheet without saving leaves
 * the list as it is, and the next opening starts from `value` again.
 */
import { useState } from 'react'
import { BottomSheet, Button, Icon, ListItem, PressArea, Text } from '@/design-system'
import { useT } from '../../../typed'
import { usePendingChoice } from '../filters/usePendingChoice'

/**
 * The rows follow this order. The texts are looked up by these names, as in `app:sort_proximity`
 * and `app:sort_proximity_description`, so a new entry needs both.
 */
const PREFERENCES = ['availability', 'proximity'] as const
export type SortPreference = (typeof PREFERENCES)[number]

/** Names the order of the list, and opens the sheet that changes it. */
export function SortButton({
  value,
  onChange,
}: {
  value: SortPreference
  onChange(value: SortPreference): void
}) {
  const t = useT()
  const [visible, setVisible] = useState(false)
  const [choice, choose] = usePendingChoice(value, visible)

  // Reports the choice even when it equals `value`.
  function save() {
    onChange(choice)
    setVisible(false)
  }

  return (
    <>
      <PressArea
        aria-label={`${t('app:sort_by')}: ${t(`app:sort_${value}`)}`}
        onPress={() => setVisible(true)}
        sx={{
          flexDirection: 'row',
          alignItems: 'center',
          alignSelf: 'flex-end',
          gap: '$px4',
          minHeight: 36,
          pressStyle: { opacity: 0.4 },
        }}
      >
        <Text size="size14" weight="medium" color="grey700">
          {t(`app:sort_${value}`)}
        </Text>
        <Icon visual="ArrowUpDown" size="size16" color="grey700" />
      </PressArea>
      <BottomSheet.Modal
        visible={visible}
        onClose={() => setVisible(false)}
        closeButton="close"
        title={t('app:sort_by')}
        footer={<Button onPress={save}>{t('app:sort_save')}</Button>}
      >
        {PREFERENCES.map((preference) => (
          <ListItem
            key={preference}
            title={t(`app:sort_${preference}`)}
            subtitle={t(`app:sort_${preference}_description`)}
            optionProps={{ type: 'radio', checked: preference === choice }}
            onPress={() => choose(preference)}
          />
        ))}
      </BottomSheet.Modal>
    </>
  )
}
