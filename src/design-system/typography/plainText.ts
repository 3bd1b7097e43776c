import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react'

/** The words of a rich text, for where only a string will do: labels and announcements. */
export function plainText(node: ReactNode): string {
  return Children.toArray(node)
    .map((child) =>
      isValidElement<PropsWithChildren>(child) ? plainText(child.props.children) : String(child),
    )
    .join('')
}
