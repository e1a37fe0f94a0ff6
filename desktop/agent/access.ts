// How the bridge script finds the program's door for assistants.

export const ACCESS_FILE = "agent.json";

/** What lies in the access file while the door is open. */
export interface Access {
  url: string;
  token: string;
  app: "Pelmor";
}
