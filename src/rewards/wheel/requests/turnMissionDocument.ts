export const TURN_MISSION = `
  mutation ($progressId: String!) {
    response: turn_mission(progress_id: $progressId) {
      id image name redirect value description type meta
      referenceId: reference_id
      buttonLabel: button_label
    }
  }
`;
