import { createElement } from 'react'

// A browser draws these shapes itself. The kit's web version, with its parsers for transforms and XML, would
// add 20 kB to the start. So write only attributes that SVG itself knows, and a style as one plain record.

const shape = (tag: string) => (props: object) => createElement(tag, props)

export const Svg = shape('svg')
export const Defs = shape('defs')
export const G = shape('g')
export const LinearGradient = shape('linearGradient')
export const Path = shape('path')
export const RadialGradient = shape('radialGradient')
export const Rect = shape('rect')
export const Stop = shape('stop')
