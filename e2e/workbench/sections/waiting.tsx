/*
 * Shows the app's waiting indicators on one workbench page and lets a person set them off. Two
 * buttons send the same uncached query. One goes through withLoading and is disabled while
 * useLoading reports loading; the other mounts a component that reports loading to the app until
 * the answer comes. The indicators in the row below are on show all the time.
 */
import { useState } from "react";
import { useMaintenanceStatusLazyQuery } from "~/api/generated";
import { Layout } from "~/ui/layout/Layout";
import { useOneAtATime } from "~/ui/press/useOneAtATime";
import { useAppLoading, useLoading, withLoading } from "~/ui/waiting/loading";
import { Loading, LoadingFullScreen, LoadingOverLay } from "~/ui/waiting/LoadingOverLay";
import { Bench, note, Opener, Row } from "../Bench";

/**
 * Draws nothing and exists for its hook: hooks cannot be called conditionally, so mounting and
 * unmounting this component switches the call on and off.
 */
function WaitingScreen() {
  useAppLoading(true);
  return null;
}

export function WaitingSection() {
  const [ask] = useMaintenanceStatusLazyQuery({ fetchPolicy: "no-cache" });
  const { loading } = useLoading();
  const send = useOneAtATime(() => withLoading(() => ask()));

  const [isScreenWaiting, setScreenWaiting] = useState(false);
  async function showWaitingScreen() {
    setScreenWaiting(true);
    await ask();
    setScreenWaiting(false);
  }

  return (
    <Bench title="待ち時間">
      <Opener label="送信" disabled={loading} onPress={() => send.run()} />
      <Opener label="下のボタン" onPress={() => note("下のボタン")} />
      <Opener label="待っている画面" onPress={showWaitingScreen} />
      {isScreenWaiting && <WaitingScreen />}
      <Row>
        <Loading size="small" style={{ height: 108, justifyContent: "center" }} />
        <LoadingFullScreen />
        <Layout h={108}>
          <LoadingOverLay overlayColor="#E5E5E4" />
        </Layout>
      </Row>
    </Bench>
  );
}
