import { type Employee, empName } from "../../core/staff/employee.ts";
import { Avatar } from "../ui/index.tsx";

/** The employee's picture, or else his initials. */
export function Face({ employee }: { employee: Employee }) {
  const { photo } = employee;
  return photo ? <img class="avatar" src={photo} alt="" /> : <Avatar name={empName(employee)} />;
}
