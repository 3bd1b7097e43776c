import { Children, cloneElement, createElement, Fragment, isValidElement } from 'react'
import type { ComponentType, ReactElement, ReactNode } from 'react'

/** What draws each tag: a component, or an element that gets the tag's content as its children. */
export type Tags = Record<string, ComponentType<{ children: ReactNode }> | ReactElement>

/** The tags that every text may use (strong, em…). The shell fills it with the design system's. */
export const tagToComponentMap: Tags = {}

const TAG = /<(\w+)>([\s\S]*?)<\/\1>|<(\w+)\s*\/>/g

function draw(name: string, content: ReactNode, tags: Tags) {
  if (name === 'br') return '\n'
  const tag = Object.hasOwn(tags, name) ? tags[name] : undefined
  if (!tag) return content
  if (isValidElement(tag)) return content === undefined ? tag : cloneElement(tag, undefined, content)
  return createElement(tag as ComponentType, null, content)
}

/** `fill` gets the plain stretches only, so a value such as a member's name is never read as a tag. */
export function convertRichTextToReactComponent(
  text: string,
  tags: Tags,
  fill: (plain: string) => string = (plain) => plain,
): ReactNode {
  const pieces: ReactNode[] = []
  let end = 0
  for (const match of text.matchAll(TAG)) {
    const [whole, name, inside, emptyName = ''] = match
    const content = inside === undefined ? undefined : convertRichTextToReactComponent(inside, tags, fill)
    pieces.push(fill(text.slice(end, match.index)), draw(name ?? emptyName, content, tags))
    end = match.index + whole.length
  }
  if (!pieces.length) return fill(text)
  return createElement(
    Fragment,
    null,
    ...Children.toArray([...pieces, fill(text.slice(end))].filter(Boolean)),
  )
}
