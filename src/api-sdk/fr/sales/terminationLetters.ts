// The letter by which a company leaves its former insurer: only sales pages write it.
import { convertObjectKeysToSnakeCase, mutation, query, url } from '../../core'

/** The letter's dates, for a cover that begins with us on that day. */
export const useTerminationLetterGeneratorQuery = query((startDate: string | null | undefined) => ({
  key: ['terminationLetterGeneratort', startDate],
  get: url`/termination_letters/calculated_dates?start_date=${startDate}`,
  rule: 'fixed',
}))

/** Resolves to the address of the saved letter. */
export const useTerminationLetterGeneratorMutation = mutation({
  ifLost: 'again',
  send: (letter: object, { rawApi }) =>
    rawApi.fileDownload(
      '/termination_letters/docx',
      { method: 'POST', body: convertObjectKeysToSnakeCase(letter) },
      'docx',
    ),
})
