// The days' arithmetic, which needs no phone.
package expo.modules.steprecorder

import java.time.LocalDate
import java.time.LocalDateTime
import java.time.ZoneId

/** The system forgets steps after ten days. So many days before today it still knows from their first hour on. */
private const val REMEMBERED_DAYS = 9L
/** The last steps of a day are recorded a little late, and a day that is kept is never read again. */
private const val LATEST_RECORD_HOURS = 3L

/** In milliseconds, without its last moment. */
data class Span(val from: Long, val to: Long)

private fun startOf(day: LocalDate, zone: ZoneId) = day.atStartOfDay(zone).toInstant().toEpochMilli()

fun spanOf(day: LocalDate, zone: ZoneId) = Span(startOf(day, zone), startOf(day.plusDays(1), zone))

/** The finished days that the system still remembers and that nobody has kept yet. */
fun daysToKeep(since: LocalDate, kept: Set<LocalDate>, now: LocalDateTime): List<LocalDate> {
  val unfinished = now.minusHours(LATEST_RECORD_HOURS).toLocalDate()
  return generateSequence(maxOf(since, now.toLocalDate().minusDays(REMEMBERED_DAYS))) { it.plusDays(1) }
    .takeWhile { it < unfinished }
    .filter { it !in kept }
    .toList()
}

/** What the kept days know of a span, and the parts before and after them, which only the system knows. */
data class Parts(val keptSteps: Int, val others: List<Span>)

fun partsOf(span: Span, kept: Map<LocalDate, Int>, zone: ZoneId): Parts {
  val whole = kept.filterKeys { spanOf(it, zone).run { from >= span.from && to <= span.to } }
  if (whole.isEmpty()) return Parts(0, listOf(span))
  val before = Span(span.from, spanOf(whole.keys.min(), zone).from)
  val after = Span(spanOf(whole.keys.max(), zone).to, span.to)
  return Parts(whole.values.sum(), listOf(before, after).filter { it.from < it.to })
}

fun historyBody(days: Map<LocalDate, Int>) =
  days.entries.joinToString(",", """{"days":[""", "]}") { (day, steps) -> """{"day":"$day","steps":$steps}""" }
