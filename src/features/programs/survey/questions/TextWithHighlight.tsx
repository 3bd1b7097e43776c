import { TextNext, type TextNextProps } from '@/design-system'

interface Props {
  /** What stands between two asterisks is highlighted. */
  children: string
  highlightProps: TextNextProps
}

export const TextWithHighlight = ({ children, highlightProps }: Props) =>
  children.split('*').map((piece, index) =>
    index % 2 ? (
      <TextNext key={index} {...highlightProps}>
        {piece}
      </TextNext>
    ) : (
      piece
    ),
  )
