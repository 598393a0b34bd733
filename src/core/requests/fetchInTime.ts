const TIME_LIMIT_MS = 60_000;

// The phone's own failure has another text at every turn, and fields that make it look like a fault of ours.
const lostConnection = () => new TypeError("Network request failed");

const answerListeners = new Set<() => void>();

/** Calls `listener` at each answer from the server: the connection is there. */
export function onAnswer(listener: () => void) {
  answerListeners.add(listener);
  return () => void answerListeners.delete(listener);
}

async function fetchWhole(address: string, request: RequestInit) {
  const response = await fetch(address, request);
  const body = await response.text();
  return new Response(body || null, { status: response.status, headers: response.headers });
}

/**
 * Every request to the server goes through here: Android's HTTP client would wait for ever.
 * Whatever brings no whole answer within a minute fails as a lost connection. Nothing is sent again.
 */
export function fetchInTime(address: RequestInfo | URL, request: RequestInit = {}) {
  const connection = new AbortController();
  return new Promise<Response>((resolve, reject) => {
    const timer = setTimeout(giveUp, TIME_LIMIT_MS);
    function giveUp() {
      clearTimeout(timer);
      reject(lostConnection());
      connection.abort();
    }
    request.signal?.addEventListener("abort", giveUp);

    fetchWhole(String(address), { ...request, signal: connection.signal }).then((response) => {
      clearTimeout(timer);
      resolve(response);
      answerListeners.forEach((listener) => listener());
    }, giveUp);
  });
}
