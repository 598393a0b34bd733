/*
 * Sends each request to the code that answers it and holds the one current service. The route
 * function passes that service, or its world, to the handlers that need it. Control and line paths
 * are matched before the method is looked at; after them POST has its own short list that ends in
 * a 404, and the rest is taken as a page, a picture or a built file.
 */
import { answerDoor } from "./control/door";
import { answerOperation } from "./graphql";
import { BadRequest, type CUT, type Incoming, json, jsonBodyOf, type Reply } from "./http";
import { answerLine } from "./line/lineLogin";
import { builtFile } from "./pages/builtFiles";
import { samplePage } from "./pages/samplePages";
import { startLists, startPage } from "./pages/start/startPage";
import { workbenchPicture } from "./pages/workbenchPictures";
import { servedPicture } from "./pictures/servedPicture";
import { createService, type Service } from "./service";
import { answerUpload, isUploadPath } from "./uploads";

/** The browser build posts here what the analytics and attribution services would get. */
function noteMeasurement({ log }: Service, operation: string, incoming: Incoming) {
  log.add({ operation, as: null, variables: jsonBodyOf(incoming) }, "ok");
  return json({});
}

export function createRouter() {
  let service = createService();

  function reset() {
    // The old service's answers must be released before it is replaced, since nothing here can
    // reach them afterwards.
    service.nextAnswers.releaseAll();
    service = createService();
  }

  return async function route(incoming: Incoming): Promise<Reply | typeof CUT> {
    const path = incoming.url.pathname;
    // The path starts with a slash, so the first piece is empty and skipped:
    // /workbench/pictures/wide gives workbench, pictures and wide.
    const [, first, second = "", third = ""] = path.split("/");
    if (first === "control") return answerDoor(incoming, service, reset);
    if (first === "line") return answerLine(incoming, service);

    if (incoming.method === "POST") {
      if (path === "/graphql") return answerOperation(incoming, service);
      if (isUploadPath(path)) return answerUpload(incoming, service);
      if (first === "measurement" && ["analytics", "attribution"].includes(second)) {
        return noteMeasurement(service, second, incoming);
      }
      throw new BadRequest(`Nothing is posted to ${path}.`, 404);
    }

    const visit = { world: service.world, origin: incoming.url.origin };
    if (path === "/start") return startPage(visit);
    if (path === "/start/lists") return startLists(visit);
    if (first === "pages") return samplePage(second, incoming.url.searchParams);
    if (first === "pictures") return servedPicture(service.world, second);
    if (first === "workbench" && second === "pictures")
      return workbenchPicture(service, third, incoming.url.searchParams);
    return builtFile(path);
  };
}
