import { createContext, use } from 'react'

/** The id that the title of the dialog around it takes, since that is what the dialog is called. */
export const TitleIdContext = createContext<string | undefined>(undefined)

export const useTitleId = () => use(TitleIdContext)
