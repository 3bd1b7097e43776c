import { Children, Fragment, isValidElement, type ReactNode } from 'react'

// A translated text hands its pieces over in a fragment, perhaps with blanks between them.
const piecesOf = (children: ReactNode): ReactNode[] =>
  Children.toArray(children).flatMap((child) =>
    isValidElement<{ children?: ReactNode }>(child) && child.type === Fragment
      ? piecesOf(child.props.children)
      : [child],
  )

export const itemsOf = (children: ReactNode) => piecesOf(children).filter(isValidElement)

/** Words outside any text, on which a phone crashes. */
export const hasBareText = (children: ReactNode) =>
  piecesOf(children).some((piece) => typeof piece === 'string' || typeof piece === 'number')
