import { ListItem } from '@/design-system'

interface Props {
  emojicon: 'EmojiconVitale' | 'EmojiconDocScan' | 'EmojiconKivoCard'
  title: string
  text: string
}

/** One thing that changes when Kivo pays second. */
export const Consequence = ({ emojicon, title, text }: Props) => (
  <ListItem
    title={title}
    subtitle={text}
    decorProps={{ type: 'emojicon', visual: emojicon, size: 'size32' }}
  />
)
