import { ApolloLink, type FetchResult, Observable, type Observer } from "@apollo/client";
import { canonicalStringify } from "@apollo/client/utilities";

/**
 * The `context` of a reading that follows a change. It is a request of its own, and it takes over all readings of the
 * same question that are still under way: they end as it ends, and their older answers never reach the cache.
 */
export const afterChange = { queryDeduplication: false, isAfterChange: true };

type Reader = Required<Pick<Observer<FetchResult>, "next" | "error" | "complete">>;

/** One request, and who waits for its answer. */
type Reading = { question: string; readers: Set<Reader> };

/** The step of the client that keeps this promise. */
export function createAfterChangeStep() {
  const underWay = new Set<Reading>();

  function takeOver(question: string) {
    const older = [...underWay].filter((reading) => reading.question === question);
    const readers = older.flatMap((reading) => [...reading.readers]);
    for (const reading of older) reading.readers.clear();
    return readers;
  }

  return new ApolloLink(
    (operation, forward) =>
      new Observable<FetchResult>((reader) => {
        const question = operation.operationName + canonicalStringify(operation.variables);
        const takenOver = operation.getContext().isAfterChange ? takeOver(question) : [];
        const reading = { question, readers: new Set([...takenOver, reader]) };
        underWay.add(reading);

        const tellAll = (tell: (reader: Reader) => void) => reading.readers.forEach(tell);
        const end = (tell: (reader: Reader) => void) => {
          underWay.delete(reading);
          tellAll(tell);
        };
        forward(operation).subscribe({
          // A copy each: the client puts what the cache holds in the place of an answer's `data`.
          next: (answer) => tellAll((waiting) => waiting.next({ ...answer })),
          error: (error) => end((waiting) => waiting.error(error)),
          complete: () => end((waiting) => waiting.complete()),
        });
      }),
  );
}
