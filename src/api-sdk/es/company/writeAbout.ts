// Some writes are told what they are about when the web page draws, and the change only when it is sent.
import type { mutation } from '../../core'

type Write<Variables, Answer> = ReturnType<typeof mutation<Variables, Answer>>

export const writeAbout = <Subject, Variables, Answer>(
  declare: (subject: Subject) => Write<Variables, Answer>,
) =>
  function useWriteAbout(subject: Subject, options?: Parameters<Write<Variables, Answer>>[0]) {
    const useWrite = declare(subject)
    return useWrite(options)
  }
