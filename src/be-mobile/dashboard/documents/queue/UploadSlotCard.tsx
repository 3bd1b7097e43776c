import { StyleSheet } from 'react-native'
import { colors, HStack, IconButton, SelectOptionItem, type ListItemOptionProps } from '@/design-system'
import type { LocalFile } from '@/platform/files'
import { AddPageButton } from '@/shared/common-mobile/papers/choosing/pages/AddPageButton'
import { useT } from '../../../typed'
import { usePickDocument } from '../upload/usePickDocument'
import type { UploadSlot } from './useUploadSlots'

const MARKS = {
  empty: { visual: 'RoundedPlus', variant: 'action' },
  picked: { visual: 'Pencil', variant: 'action' },
  done: { visual: 'Check', variant: 'positive' },
  error: { visual: 'Close', variant: 'negative' },
} as const

const getDocumentOptionProps = (
  state: UploadSlot['status'] | 'empty',
  progress?: number,
): ListItemOptionProps =>
  state === 'uploading' ? { type: 'progress', progress } : { type: 'icon', size: 'size24', ...MARKS[state] }

interface Props {
  title: string
  slot: UploadSlot | undefined
  /** While the form is sent, no file can change. */
  isLocked: boolean
  onPick(file: LocalFile): void
  onRemove(): void
}

export function UploadSlotCard({ title, slot, isLocked, onPick, onRemove }: Props) {
  const t = useT()
  const pickDocument = usePickDocument()
  const status = slot?.status ?? 'empty'
  return (
    <>
      <HStack gap="$px8" sx={{ alignItems: 'center' }}>
        <SelectOptionItem
          title={title}
          subtitle={t(`app:uploadSlot.${status}`)}
          subtitleColor={status === 'error' ? 'negative700' : undefined}
          optionProps={getDocumentOptionProps(status, slot?.progress)}
          hideCaret
          progress={isLocked}
          style={[styles.card, slot ? styles.filled : styles.empty]}
          onPress={() => pickDocument(title, onPick)}
        />
        {slot && !isLocked && (
          <IconButton
            variant="secondary"
            visual="Trash"
            accessibilityLabel={t('app:uploadSlot.remove', { title })}
            onPress={onRemove}
          />
        )}
      </HStack>
      {slot?.status === 'picked' && (
        <AddPageButton disabled={isLocked} onPress={() => pickDocument(title, onPick, [slot.file])} />
      )}
    </>
  )
}

const box = { borderWidth: 2, borderRadius: 16 }
const styles = StyleSheet.create({
  card: { flex: 1 },
  empty: { ...box, borderStyle: 'dotted', borderColor: colors.grey400, backgroundColor: colors.white },
  filled: { ...box, borderColor: colors.action100, backgroundColor: colors.grey50 },
})
