import { useState } from 'react'

/** The name of the section that shows, and how to open another. */
export const useSection = (): readonly [string, (name: string) => void] => useState('')
