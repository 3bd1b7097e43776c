/*
 * Makes each logo a component from a view box and a drawing. The mark and the word are drawn once
 * and combined, so a change to either shows in every logo built on it. Wordmark alone brings a
 * name; the others are hidden from screen readers until they get an aria-label.
 */
import type { ReactNode } from 'react'
import type { SvgProps } from 'react-native-svg'
import { G, Path, Svg } from '@/platform/Svg'
import { glyphs } from '../../icon/glyphs'
import { Word } from './letters'

export type LogoProps = Omit<SvgProps, 'children'> & { className?: string }

/** As high as the text around it and in its colour, unless told otherwise. */
const logo = (viewBox: string, drawing: ReactNode, name?: string) =>
  function Logo(props: LogoProps) {
    // An empty aria-label is kept by ?? and then counts as no label, which hides even a named
    // logo.
    const label = props['aria-label'] ?? name
    const access = label ? { role: 'img' as const, 'aria-label': label } : { 'aria-hidden': true }
    return (
      <Svg width="1em" height="1em" viewBox={viewBox} {...access} {...props}>
        {drawing}
      </Svg>
    )
  }

// The app's own mark, 142 high, in the middle of its box.
const mark = (
  <Path
    d={glyphs.KivoLogo?.line}
    fill="currentColor"
    fillRule="evenodd"
    transform="translate(45.9 -13.2) scale(1.651)"
  />
)
/**
 * The word is 139 high, so a y of 3 makes it end at 142, level with the bottom of the box.
 */
const horizontal = (
  <>
    {mark}
    <Word text="Kivo" x={230} y={3} />
  </>
)
/**
 * Scaled to the mark's box of 257, the word is about 89 high and ends near 177 + 89 = 266.
 */
const vertical = (
  <>
    {mark}
    <Word text="Kivo" y={177} scale={257 / 400} />
  </>
)
const moved = (by: number, drawing: ReactNode) => <G transform={`translate(${by} ${by})`}>{drawing}</G>

export const Symbol = logo('0 0 257 142', mark)
export const Wordmark = logo('0 0 400 139', <Word text="Kivo" />, 'Kivo')
export const LogoHorizontal = logo('0 0 681 142', horizontal)
export const LogoVertical = logo('0 0 257 266', vertical)

// With the clear space that nothing else may enter.
export const SymbolExclusion = logo('0 0 400 284', moved(71, mark))
/**
 * The space of 142 counts on both sides: 681 + 284 = 965 and 142 + 284 = 426.
 */
export const LogoHorizontalExclusion = logo('0 0 965 426', moved(142, horizontal))
/**
 * Likewise with 133: 257 + 266 = 523 and 266 + 266 = 532.
 */
export const LogoVerticalExclusion = logo('0 0 523 532', moved(133, vertical))

export const BlogLogo = logo(
  '0 0 525 95',
  <>
    <Path
      d="M24 4H88A20 20 0 0 1 108 24V52A20 20 0 0 1 88 72H52L28 92V72H24A20 20 0 0 1 4 52V24A20 20 0 0 1 24 4Z"
      fill="#22E39E"
    />
    <Word text="Kivo" x={128} y={8} scale={0.44} />
    <Word text="blog" x={333} y={8} scale={0.44} />
  </>,
)
export const LogoMindHorizontal = logo(
  '0 0 733 142',
  <>
    {mark}
    <Word text="mind" x={230} y={3} />
  </>,
)
/**
 * Two quotes of 100 and two gaps of 22 around the 399 of the word make 643.
 */
export const TestimonialLogoFr = logo('0 0 643 139', <Word text="«Kivo»" />)
